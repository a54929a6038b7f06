export { getWebsiteAddress } from './logic/status';
export { copyWebsiteLink, generateSiteUrl, shareWebsiteLink } from './logic/websiteLink';
