/** Expo's runtime adds what Hermes lacks: dynamic imports, URL and text encoding. Gesture Handler must load first. */
import 'expo';
import 'react-native-gesture-handler';
