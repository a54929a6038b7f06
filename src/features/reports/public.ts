export { currentPeriodLabels, type Period } from './logic/periods';
export { PeriodMenu } from './periods/PeriodMenu';
