// Keeps the account's data out of iCloud backups, which signing out cannot clear.
// Android needs no rule here: expo-secure-store's rules back up shared preferences only.
const { withAppDelegate } = require('expo/config-plugins');
const insertAfter = require('./insertAfter');

const SWIFT = `
    // The database and the debug log live in Documents.
    var documents = FileManager.default.urls(for: .documentDirectory, in: .userDomainMask)[0]
    var resourceValues = URLResourceValues()
    resourceValues.isExcludedFromBackup = true
    try? documents.setResourceValues(resourceValues)
`;

module.exports = (config) =>
  withAppDelegate(config, insertAfter(/didFinishLaunchingWithOptions[^{]*\{/, SWIFT));
