// Two settings for keyboards on Android.
const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

module.exports = (config) =>
  withAndroidManifest(config, (config) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(config.modResults);
    // Without this, Android recreates the activity whenever certain keyboards connect, fall asleep or
    // wake up: the user would be back on the first screen, and an open form lost.
    const changes = new Set(activity['android:configChanges']?.split('|')).add('navigation');
    activity['android:configChanges'] = [...changes].join('|');
    // By default, a text field that has the focus opens the keyboard whenever the user returns to the app.
    activity['android:windowSoftInputMode'] = 'adjustResize|stateUnchanged';
    return config;
  });
