package br.norvel.phoneservices

import android.app.Activity
import android.app.DownloadManager
import android.content.ActivityNotFoundException
import android.content.Context
import android.content.Intent
import android.database.Cursor
import android.net.Uri
import android.webkit.CookieManager
import android.webkit.MimeTypeMap
import androidx.core.content.FileProvider
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File

class PhoneFilesModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  private val downloads: DownloadManager
    get() = context.getSystemService(Context.DOWNLOAD_SERVICE) as DownloadManager

  override fun definition() = ModuleDefinition {
    Name("PhoneFiles")

    AsyncFunction("startDownload") { address: String, headers: Map<String, String>, path: String, title: String ->
      val request = DownloadManager.Request(Uri.parse(address))
        .setTitle(title)
        .setDestinationUri(Uri.fromFile(File(path)))
        .setNotificationVisibility(DownloadManager.Request.VISIBILITY_VISIBLE_NOTIFY_COMPLETED)
      // Up to Android 9 other apps don't find the file without it.
      request.allowScanningByMediaScanner()
      headers.forEach { (name, value) -> request.addRequestHeader(name, value) }
      // The same cookies as those of the app's other requests.
      CookieManager.getInstance().getCookie(address)?.let { request.addRequestHeader("Cookie", it) }
      downloads.enqueue(request)
    }

    AsyncFunction("downloadState") { id: Long, path: String ->
      val file = File(path)
      downloads.query(DownloadManager.Query().setFilterById(id)).use { row ->
        // A download that the person cancels in its notification is no longer listed.
        val listed = row.moveToFirst()
        val status = if (listed) row.number(DownloadManager.COLUMN_STATUS).toInt() else DownloadManager.STATUS_FAILED
        mapOf(
          "status" to when {
            status == DownloadManager.STATUS_SUCCESSFUL && file.exists() -> "done"
            status == DownloadManager.STATUS_SUCCESSFUL || status == DownloadManager.STATUS_FAILED -> "failed"
            status == DownloadManager.STATUS_RUNNING -> "running"
            status == DownloadManager.STATUS_PAUSED &&
              row.number(DownloadManager.COLUMN_REASON).toInt() == DownloadManager.PAUSED_WAITING_TO_RETRY -> "paused"
            // For its turn, a network, or a Wi-Fi.
            else -> "waiting"
          },
          "received" to if (listed) row.number(DownloadManager.COLUMN_BYTES_DOWNLOADED_SO_FAR) else 0L,
          "total" to if (listed) row.number(DownloadManager.COLUMN_TOTAL_SIZE_BYTES) else -1L,
          "lastWrite" to file.lastModified()
        )
      }
    }

    // Stops the download and deletes what has arrived.
    AsyncFunction("removeDownload") { id: Long -> downloads.remove(id) }

    // One character for each byte.
    AsyncFunction("readStart") { path: String ->
      val bytes = ByteArray(1024)
      val count = File(path).inputStream().use { it.read(bytes) }
      String(bytes, 0, maxOf(count, 0), Charsets.ISO_8859_1)
    }

    // The file provider is that of react-native-blob-util.
    AsyncFunction("openFile") { path: String, choose: Boolean ->
      val file = File(path)
      val extension = file.extension.lowercase()
      val type = MimeTypeMap.getSingleton().getMimeTypeFromExtension(extension) ?: "*/*"
      val view = Intent(Intent.ACTION_VIEW)
        .setDataAndType(FileProvider.getUriForFile(context, "${context.packageName}.provider", file), type)
        .addFlags(Intent.FLAG_GRANT_READ_URI_PERMISSION)
      // A chooser opens even when it has no app to offer; the plain call fails then, as it should.
      val offer = choose && view.resolveActivity(context.packageManager) != null
      val activity = appContext.throwingActivity
      try {
        activity.startActivity(if (offer) Intent.createChooser(view, null) else view)
      } catch (noApp: ActivityNotFoundException) {
        if (choose) suggestApps(activity, extension)
        throw noApp
      }
    }
  }

  private fun Cursor.number(column: String) = getLong(getColumnIndexOrThrow(column))

  private fun suggestApps(activity: Activity, extension: String) {
    val store = Uri.parse("market://search?c=apps&q=${Uri.encode(extension)}")
    try {
      activity.startActivity(Intent(Intent.ACTION_VIEW, store))
    } catch (noStore: ActivityNotFoundException) {
      // Then there is nothing to suggest.
    }
  }
}
