import { AppRegistry, Text } from 'react-native';

// What React Native itself needs until a first text shows: the unit in which startTimes.ts measures the app.
AppRegistry.registerComponent('quorid', () => () => <Text>Hello</Text>);
