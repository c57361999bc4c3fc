import ExpoModulesCore

/// The update that is starting, and the package that runs. The other keys are the updater's own.
private let startingKey = "STARTING_PATH"
private let packageKey = "SCRIPTS_PACKAGE"

/// Drops a script update when the application ended within its first seconds, else it would do so at every start, and
/// when another package was installed over it, which brings scripts of its own. After a crash its path stays in the
/// updater's metadata, by which the scripts know not to install it again.
/// The updater has a rescue too, but begins it only when scripts call its module.
public class ScriptRescueSubscriber: ExpoAppDelegateSubscriber {
  private var isReadable = false
  private var hasStarted = false

  public func application(
    _ application: UIApplication,
    willFinishLaunchingWithOptions launchOptions: [UIApplication.LaunchOptionsKey: Any]? = nil
  ) -> Bool {
    isReadable = application.isProtectedDataAvailable
    return true
  }

  fileprivate func windowWillOpen() {
    // The first window starts the scripts, a later one shows what they draw already.
    if hasStarted { return }
    hasStarted = true
    // A push message may start the application before the phone is first unlocked. Nothing can be read then, as after
    // an installation. Later the package can be read, also while the phone is locked.
    if isReadable || UserDefaults.standard.string(forKey: packageKey) != nil {
      checkUpdate()
      watchStart()
    }
    // A forced update starts without a new launch.
    let reload = Notification.Name("RCTTriggerReloadCommandNotification")
    NotificationCenter.default.addObserver(self, selector: #selector(watchStart), name: reload, object: nil)
  }

  public func applicationDidEnterBackground(_ application: UIApplication) {
    endWatch()
  }

  /// The player may close the application in its first seconds. It is not called after a crash.
  public func applicationWillTerminate(_ application: UIApplication) {
    endWatch()
  }

  private func endWatch() {
    // After a push message there may be no window yet, and a crash of the last start is still to be checked.
    if hasStarted {
      UserDefaults.standard.removeObject(forKey: startingKey)
    }
  }

  private func checkUpdate() {
    let defaults = UserDefaults.standard
    let path = defaults.string(forKey: "PATH")
    let started = defaults.string(forKey: startingKey)
    // The updater's rescue may have removed the path already.
    let hasCrashed = started != nil && (path == nil || path == started)
    if hasCrashed {
      defaults.set(started, forKey: "METADATA")
    }
    let package = Bundle.main.object(forInfoDictionaryKey: "CFBundleVersion") as? String
    if hasCrashed || path == nil || package != defaults.string(forKey: packageKey) {
      defaults.removeObject(forKey: "PATH")
      defaults.removeObject(forKey: "VERSION")
    }
    defaults.set(package, forKey: packageKey)
  }

  @objc private func watchStart() {
    let defaults = UserDefaults.standard
    let path = defaults.string(forKey: "PATH")
    defaults.set(path, forKey: startingKey)
    // The updater's rescue would go back to this one. It may have been made for an older package, and the update that
    // crashed would be forgotten and installed again.
    defaults.removeObject(forKey: "PREVIOUS_BUNDLE_PATH")
    // The system also opens windows in the background, where it may end an application at any time without a task.
    let task = UIApplication.shared.beginBackgroundTask()
    DispatchQueue.main.asyncAfter(deadline: .now() + 5) {
      // Another update may have started meanwhile.
      if defaults.string(forKey: startingKey) == path {
        defaults.removeObject(forKey: startingKey)
      }
      UIApplication.shared.endBackgroundTask(task)
    }
  }
}

/// React Native asks it for the view of each window before it starts the scripts. Subscribers hear of a window later.
public class ScriptRescueHandler: ExpoReactDelegateHandler {
  public override func createReactRootView(
    reactDelegate: ExpoReactDelegate,
    moduleName: String,
    initialProperties: [AnyHashable: Any]?,
    launchOptions: [UIApplication.LaunchOptionsKey: Any]?
  ) -> UIView? {
    MainActor.assumeIsolated {
      let rescue = ExpoAppDelegateSubscriberRepository.getSubscriberOfType(ScriptRescueSubscriber.self)
      rescue?.windowWillOpen()
    }
    return nil
  }
}
