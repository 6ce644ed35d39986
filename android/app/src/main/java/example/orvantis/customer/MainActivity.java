package example.orvantis.customer;

import android.app.AlertDialog;
import android.content.pm.ApplicationInfo;
import com.getcapacitor.BridgeActivity;
import java.io.File;

public class MainActivity extends BridgeActivity {

    /** Shows a message instead of the app on a rooted phone. */
    @Override
    protected void load() {
        if (!isRooted()) {
            super.load();
            return;
        }
        new AlertDialog.Builder(this)
            .setMessage(R.string.rooted)
            .setCancelable(false)
            .setPositiveButton(R.string.rooted_close, (dialog, button) -> finishAndRemoveTask())
            .show();
    }

    /** Looks for the command "su", which other phones lack. Emulators have it, too, so debug builds skip the check. */
    private boolean isRooted() {
        if ((getApplicationInfo().flags & ApplicationInfo.FLAG_DEBUGGABLE) != 0) return false;
        for (String folder : (System.getenv("PATH") + ":/sbin:/system/xbin:/su/bin").split(":")) {
            if (new File(folder, "su").exists()) return true;
        }
        return false;
    }
}
