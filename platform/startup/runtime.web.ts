import 'expo';
import { InteractionManager } from 'react-native';
import './doubleClicks';
import './phoneColumn';
import './reducedMotion';
import './restoredPage';

// Lists render their further rows through the InteractionManager. Without a deadline it waits for an idle callback,
// which Chromium can withhold for seconds after mouse input. With one it uses a timer.
InteractionManager.setDeadline(16);
