Pod::Spec.new do |s|
  s.name           = 'WebData'
  s.version        = '1.0.0'
  s.summary        = 'Forgets what embedded web pages have stored'
  s.license        = 'UNLICENSED'
  s.author         = 'mobile'
  s.homepage       = 'https://localhost'
  s.platforms      = { :ios => '16.4' }
  s.swift_version  = '5.9'
  s.source         = { :path => '.' }
  s.static_framework = true
  s.source_files   = '*.swift'

  s.dependency 'ExpoModulesCore'
end
