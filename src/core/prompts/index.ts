export { checkAndShowReview, getStorePageUrl } from './review';
export { showUserSurvey } from './survey';
