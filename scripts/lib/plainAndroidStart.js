const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

const windowBackground = {
  add: true,
  parent: { name: 'Theme.App.SplashScreen', parent: 'AppTheme' },
  name: 'android:windowBackground',
  value: '@color/splashscreen_background',
};

/** Until the app has drawn something, Android would show the sample picture of Expo's project. */
module.exports = (config) =>
  withAndroidStyles(config, (styles) => ({
    ...styles,
    modResults: AndroidConfig.Styles.assignStylesValue(styles.modResults, windowBackground),
  }));
