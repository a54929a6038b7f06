export { openDomain } from './logic/openDomain';
export { fetchDomains, setDomainLiveModal } from './state/actions';
