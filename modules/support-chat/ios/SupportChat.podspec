Pod::Spec.new do |s|
  s.name           = 'SupportChat'
  s.version        = '1.0.0'
  s.summary        = 'Opens the support chat over sheets'
  s.license        = 'UNLICENSED'
  s.author         = 'mobile'
  s.homepage       = 'https://localhost'
  s.platforms      = { :ios => '16.4' }
  s.source         = { :path => '.' }
  s.static_framework = true
  s.source_files   = '*.m'

  # Its version is set by react-native-freshchat-sdk.
  s.dependency 'FreshchatSDK'
  install_modules_dependencies(s)
end
