export * from './backgroundTab';
export {
  canGoBack,
  closeDrawer,
  closeSignIn,
  currentScreenName,
  goBack,
  navigate,
  navigateOverWizard,
  navigateToTab,
  navigationRef,
  openDrawer,
  push,
  restartAtHome,
  restartFlow,
  returnToTabs,
  show,
  stateShowing,
  type Target,
  watchFront,
} from './navigate';
export { noteWindow } from './openedWindows';
export * from './routes';
export * from './screenHooks';
export * from './screenParams';
