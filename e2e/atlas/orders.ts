import type { Samples } from './samples';

export const samples: Samples = {
  ORDER_DETAILS: { params: { id: 5000 } },
};
