// The entry of the Android bundle for the tests: the app, and the sample screens, which no release contains.
import '../../index';
import { AppRegistry } from 'react-native';

AppRegistry.registerComponent('screens', () => require('../../app/dev/PhoneScreens').default);
