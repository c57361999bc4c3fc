package modules.apkinstaller

import androidx.core.content.FileProvider

/** Lends files of the cache directory, one at a time, to the system's installer. */
class PackageFileProvider : FileProvider()
