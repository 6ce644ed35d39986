// Replaces the insurer's telemetry. Records every call in `window.telemetryRecords`, for the console and for tests.
{
  const calls = ['StartAction', 'startTimer', 'stopTimer', 'TrackInfo', 'TrackWarning', 'TrackError'];
  window.telemetryRecords = [];
  window.Telemetry = Object.fromEntries(
    calls.map((name) => [name, (...given) => void window.telemetryRecords.push({ name, arguments: given })]),
  );
}
