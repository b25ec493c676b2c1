export { MainHeader } from './bar/MainHeader';
export { Search } from './bar/Search';
export { forgetSearches } from './history/storedSearches';
export { SearchModal } from './modal/SearchModal';
