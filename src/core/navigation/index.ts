export {
  canGoBack,
  closeDrawer,
  closeFlow,
  currentScreenName,
  goBack,
  navigate,
  navigateToTab,
  navigationRef,
  openDrawer,
  push,
} from './navigate';
export * from './routes';
export * from './screenHooks';
export * from './screenParams';
