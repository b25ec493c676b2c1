export { MainHeader } from './bar/MainHeader';
export { Search } from './bar/Search';
export { SearchModal } from './modal/SearchModal';
