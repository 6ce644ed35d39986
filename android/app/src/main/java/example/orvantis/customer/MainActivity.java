package example.orvantis.customer;

import android.app.AlertDialog;
import android.content.pm.ApplicationInfo;
import com.getcapacitor.BridgeActivity;
import java.io.File;

public class MainActivity extends BridgeActivity {

    /** On a rooted phone, nothing of a customer is loaded. */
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

    /** Sound phones lack the command "su". Emulators have it: developers may go on. */
    private boolean isRooted() {
        if ((getApplicationInfo().flags & ApplicationInfo.FLAG_DEBUGGABLE) != 0) return false;
        for (String folder : (System.getenv("PATH") + ":/sbin:/system/xbin:/su/bin").split(":")) {
            if (new File(folder, "su").exists()) return true;
        }
        return false;
    }
}
