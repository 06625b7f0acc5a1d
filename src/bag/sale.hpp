#pragma once

struct Question;

// Whether to sell a thing of the bag. What brings nothing is only thrown away.
Question SaleQuestion(int bag_key);
