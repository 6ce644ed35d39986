package example.orvantis.customer;

import com.getcapacitor.BridgeActivity;

public class MainActivity extends BridgeActivity {}
