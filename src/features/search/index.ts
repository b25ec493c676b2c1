export { MainHeader } from './bar/MainHeader';
export { Search } from './bar/Search';
