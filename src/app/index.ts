import { AppRegistry } from 'react-native';
import { TarnRoot } from './TarnRoot';

AppRegistry.registerComponent('VYX', () => TarnRoot);
