export { copyWebsiteLink, generateSiteUrl, shareWebsiteLink } from './logic/websiteLink';
