/** What the engine lacks: loading parts of the app on demand, addresses, text codings. Gestures must be there first. */
import 'expo';
import 'react-native-gesture-handler';
