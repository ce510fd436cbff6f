// Loads the app's other files. The rest of the package brings the whole renderer with it.
import 'expo/build/Expo.fx.web';
