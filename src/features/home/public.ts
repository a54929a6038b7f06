export { fetchArticlesFromContentful } from './articles/fetchArticlesFromContentful';
export { openArticle } from './articles/openArticle';
export { readArticle } from './articles/readArticle';
export { getWebsiteAddress } from './logic/status';
export { copyWebsiteLink, generateSiteUrl, shareWebsiteLink } from './logic/websiteLink';
