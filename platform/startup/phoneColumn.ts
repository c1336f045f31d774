import { Dimensions } from 'react-native';

// Web only. In a wide window, public/index.html narrows the page to a column, but react-native-web still measures the
// window and refuses `Dimensions.set`. So this corrects the objects that it hands out. It must run before any module
// reads them, and its listener must be the first.
function reportColumnWidth() {
  const width = document.documentElement.offsetWidth;
  Dimensions.get('window').width = width;
  // The app's screen is the column, not the monitor.
  Object.assign(Dimensions.get('screen'), { width, height: Dimensions.get('window').height });
}

reportColumnWidth();
Dimensions.addEventListener('change', reportColumnWidth);
