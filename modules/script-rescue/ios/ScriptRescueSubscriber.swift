import ExpoModulesCore

/// The update that is starting. The other keys are the updater's own.
private let startingKey = "STARTING_PATH"

/// Takes a script update back when the application ended within its first seconds, else it would do so at every start.
/// The updater has a rescue too, but begins it only when scripts call its module.
public class ScriptRescueSubscriber: ExpoAppDelegateSubscriber {
  public func application(
    _ application: UIApplication,
    willFinishLaunchingWithOptions launchOptions: [UIApplication.LaunchOptionsKey: Any]? = nil
  ) -> Bool {
    let defaults = UserDefaults.standard
    if let path = defaults.string(forKey: startingKey), path == defaults.string(forKey: "PATH") {
      takeBack()
    }
    // The system ends an application in the background when it likes.
    if application.applicationState != .background {
      watchStart()
    }
    // A forced update starts without a new launch.
    let reload = Notification.Name("RCTTriggerReloadCommandNotification")
    NotificationCenter.default.addObserver(self, selector: #selector(watchStart), name: reload, object: nil)
    return true
  }

  public func applicationDidEnterBackground(_ application: UIApplication) {
    UserDefaults.standard.removeObject(forKey: startingKey)
  }

  @objc private func watchStart() {
    let defaults = UserDefaults.standard
    defaults.set(defaults.string(forKey: "PATH"), forKey: startingKey)
    DispatchQueue.main.asyncAfter(deadline: .now() + 5) {
      UserDefaults.standard.removeObject(forKey: startingKey)
    }
  }

  /// The update before it runs again, or the scripts of the package.
  private func takeBack() {
    let defaults = UserDefaults.standard
    defaults.set(defaults.string(forKey: "PREVIOUS_BUNDLE_PATH"), forKey: "PATH")
    defaults.set(defaults.string(forKey: "PREVIOUS_BUNDLE_VERSION"), forKey: "VERSION")
    defaults.removeObject(forKey: "PREVIOUS_BUNDLE_PATH")
    defaults.removeObject(forKey: "PREVIOUS_BUNDLE_VERSION")
  }
}
