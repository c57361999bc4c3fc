Pod::Spec.new do |s|
  s.name           = 'ScriptRescue'
  s.version        = '1.0.0'
  s.summary        = 'Takes broken script updates back'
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
