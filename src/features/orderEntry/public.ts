export { useRecordPayment } from './api/changes';
export { transferFor } from './logic/payment';
