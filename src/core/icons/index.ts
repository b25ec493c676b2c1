export { glyphs, type IconName, isBrandIcon, isIconName } from './glyphs';
export { type PropertyIconName, propertyGlyphs } from './propertyGlyphs';
