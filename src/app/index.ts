// The order binds: first what loads the app's other files, gestures before the first screen, and
// random numbers before any library that would otherwise make up its own.
import 'expo';
import '~/platform/gestures/GestureRoot';
import '~/platform/crypto/randomBytes';
import './appConfig';
import { I18nManager } from 'react-native';
import { registerApplication } from '~/platform/application/registerApplication';
import TarnRoot from './TarnRoot';

I18nManager.allowRTL(false);
I18nManager.forceRTL(false);

registerApplication('VYX', TarnRoot);
