// Written by scripts/icons/build.mjs.
import { createIconMap } from './createIconMap';

export const IconMapN112 = createIconMap({
  arrowAway: require('../../../../assets/icons/N112/112-arrow-away.png'),
  arrowDown: require('../../../../assets/icons/N112/112-arrow-down.png'),
  arrowLeft: require('../../../../assets/icons/N112/112-arrow-left.png'),
  arrowRight: require('../../../../assets/icons/N112/112-arrow-right.png'),
  arrowTowards: require('../../../../assets/icons/N112/112-arrow-towards.png'),
  arrowUp: require('../../../../assets/icons/N112/112-arrow-up.png'),
  bell: require('../../../../assets/icons/N112/112-bell.png'),
  burgerMenuFill: require('../../../../assets/icons/N112/112-burger-menu-fill.png'),
  burgerMenuStroke: require('../../../../assets/icons/N112/112-burger-menu-stroke.png'),
  camera: require('../../../../assets/icons/N112/112-camera.png'),
  close: require('../../../../assets/icons/N112/112-close.png'),
  coinArrowMan: require('../../../../assets/icons/N112/112-coin-arrow-man.png'),
  faceId: require('../../../../assets/icons/N112/112-face-id.png'),
  fingerprint: require('../../../../assets/icons/N112/112-fingerprint.png'),
  homeFill: require('../../../../assets/icons/N112/112-home-fill.png'),
  homeStroke: require('../../../../assets/icons/N112/112-home-stroke.png'),
  keyboardDownarrow: require('../../../../assets/icons/N112/112-keyboard-downarrow.png'),
  keyboardUparrow: require('../../../../assets/icons/N112/112-keyboard-uparrow.png'),
  lightBulbs: require('../../../../assets/icons/N112/112-light-bulbs.png'),
  messagesbubbles: require('../../../../assets/icons/N112/112-messagesbubbles.png'),
  mobileDocumentScan: require('../../../../assets/icons/N112/112-mobile-document-scan.png'),
  photo: require('../../../../assets/icons/N112/112-photo.png'),
  plusMinus: require('../../../../assets/icons/N112/112-plus-minus.png'),
  searchFill: require('../../../../assets/icons/N112/112-search-fill.png'),
  searchStroke: require('../../../../assets/icons/N112/112-search-stroke.png'),
});

export type IconN112Name = keyof typeof IconMapN112;
