// When Android recreates the activity, its intent still holds the notification that first started the
// app. expo-notifications would report that one again, and drop the one that was really tapped.
const { withMainActivity } = require('expo/config-plugins');
const insertAfter = require('./insertAfter');

const KOTLIN = `
    val recentsFlag = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY
    if (savedInstanceState != null || recentsFlag != 0) intent.replaceExtras(Bundle())`;

module.exports = (config) => withMainActivity(config, insertAfter(/fun onCreate\(.*\{/, KOTLIN));
