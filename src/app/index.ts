// The order binds: first the storage, which browsers take long to open, and what loads the app's other
// files; gestures before the first screen, and random numbers before any library that would otherwise
// make up its own. Browsers run these first imports while they still compile the rest, so the cipher for
// the names of stored entries computes its tables here.
import '~/platform/keyValueStore/keyValueStore';
import '~/platform/application/runtime';
import '~/platform/gestures/GestureRoot';
import '~/platform/crypto/randomBytes';
import '@noble/ciphers/aes.js';
import './appConfig';
import { I18nManager } from 'react-native';
import { registerApplication } from '~/platform/application/registerApplication';
import TarnRoot from './TarnRoot';

I18nManager.allowRTL(false);
I18nManager.forceRTL(false);

registerApplication('VYX', TarnRoot);
