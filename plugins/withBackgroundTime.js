// Lets what the user has just sent reach the service. iOS otherwise suspends the app within seconds
// after they leave it or lock the phone, between two requests or in the middle of one.
const { withAppDelegate } = require('expo/config-plugins');
const insertAfter = require('./insertAfter');

const SWIFT = `
  private var backgroundTask = UIBackgroundTaskIdentifier.invalid

  override func applicationDidEnterBackground(_ application: UIApplication) {
    super.applicationDidEnterBackground(application)
    backgroundTask = application.beginBackgroundTask { self.endBackgroundTask() }
  }

  override func applicationWillEnterForeground(_ application: UIApplication) {
    super.applicationWillEnterForeground(application)
    endBackgroundTask()
  }

  private func endBackgroundTask() {
    guard backgroundTask != .invalid else { return }
    UIApplication.shared.endBackgroundTask(backgroundTask)
    backgroundTask = .invalid
  }
`;

module.exports = (config) =>
  withAppDelegate(config, insertAfter(/class AppDelegate[^{]*\{/, SWIFT));
