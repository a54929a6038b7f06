export { fetchDomainInfo, fetchDomains, setDomainLiveModal } from './state/actions';
