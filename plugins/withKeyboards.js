// Without this, Android recreates the activity whenever certain keyboards connect, fall asleep or wake
// up: the user would be back on the first screen, and an open form lost.
const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

module.exports = (config) =>
  withAndroidManifest(config, (config) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(config.modResults);
    const changes = new Set(activity['android:configChanges']?.split('|')).add('navigation');
    activity['android:configChanges'] = [...changes].join('|');
    return config;
  });
