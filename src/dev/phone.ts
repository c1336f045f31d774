// The entry of the bundle that e2e/phone tests: the app, and the sample screens, which no release contains.
import '../../index';
import { AppRegistry } from 'react-native';

AppRegistry.registerComponent('screens', () => require('./PhoneScreens').default);
