export { useRecordPayment } from './api/changes';
export { whileDue } from './api/requests';
export { transferFor } from './logic/payment';
