// In place of the insurer's telemetry: notes every call, for whoever looks ("telemetryRecords" in the console or in a test).
{
  const calls = ['StartAction', 'startTimer', 'stopTimer', 'TrackInfo', 'TrackWarning', 'TrackError'];
  window.telemetryRecords = [];
  window.Telemetry = Object.fromEntries(
    calls.map((name) => [name, (...given) => void window.telemetryRecords.push({ name, arguments: given })]),
  );
}
